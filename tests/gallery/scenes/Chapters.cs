using VoZurovaRevevo;
using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>The map: its worlds, its buttons, and the arrival after a win.</summary>
static class Chapters
{
    static TripleEngineData Player => TripleEngineData.instance;
//SCENES
}
