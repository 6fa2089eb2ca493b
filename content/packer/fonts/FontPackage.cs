using System.Reflection;

namespace Zintaro.Content;

/// <summary>Takes the game's font out of the package that carries it inside its assembly.</summary>
static class FontPackage
{
    const string Resource = "!AvaloniaResources";

    public static PackedFile Read(string assembly)
    {
        using var stream = Assembly.LoadFile(Path.GetFullPath(assembly)).GetManifestResourceStream(Resource)
            ?? throw new FaultException(assembly, 0, $"the resource {Resource} is missing");
        using var reader = new BinaryReader(stream);

        // An index (its length, its version, the count, then name, start and length of each file), then the files.
        var files = reader.ReadInt32() + sizeof(int);
        reader.ReadInt32();
        var index = new (string Name, int Start, int Length)[reader.ReadInt32()];
        for (var i = 0; i < index.Length; i++)
            index[i] = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());

        var font = Array.Find(index, file => Path.GetFileName(file.Name) == Path.GetFileName(Typefaces.OwnFile));
        if (font.Name is null)
            throw new FaultException(assembly, 0, $"the font {Typefaces.OwnFile} is missing");
        stream.Position = files + font.Start;
        return new PackedFile(Typefaces.OwnFile, reader.ReadBytes(font.Length));
    }
}
