using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Zintaro.Tests;

/// <summary>The libraries of a published folder, and which types they name in each other.</summary>
sealed class ShippedLibraries : IDisposable
{
    /// <summary>It names XML only for designers of forms, and the game only derives from its types.</summary>
    const string Unread = "System.ComponentModel.TypeConverter";

    readonly List<PEReader> _files = [];
    readonly Dictionary<string, MetadataReader> _libraries = [];
    readonly Dictionary<(string Library, string Type), string> _forwards = [];

    public ShippedLibraries(string folder)
    {
        foreach (var path in Directory.EnumerateFiles(folder, "*.dll"))
        {
            var file = new PEReader(File.OpenRead(path));
            _files.Add(file);
            if (!file.HasMetadata)
                continue;
            var (name, library) = (Path.GetFileNameWithoutExtension(path), file.GetMetadataReader());
            _libraries.Add(name, library);
            foreach (var type in library.ExportedTypes.Select(library.GetExportedType))
                if (type.Implementation.Kind == HandleKind.AssemblyReference)
                    _forwards[(name, Name(library, type.Namespace, type.Name))] = Name(library, type.Implementation);
        }
    }

    /// <summary>Each library that is not there, and who would miss it. Only what a program's code leads to counts.</summary>
    public IEnumerable<string> MissedBy(string program)
    {
        var (seen, open) = (new HashSet<string> { program, Unread }, new Queue<string>([program]));
        while (open.TryDequeue(out var reader))
        {
            var library = _libraries[reader];
            foreach (var type in library.TypeReferences.Select(library.GetTypeReference).Where(type => type.ResolutionScope.Kind == HandleKind.AssemblyReference))
            {
                var (name, home) = (Name(library, type.Namespace, type.Name), Name(library, type.ResolutionScope));
                while (_forwards.TryGetValue((home, name), out var next))
                    home = next;
                if (!_libraries.ContainsKey(home))
                    yield return $"{home}: {reader} names {name}";
                else if (seen.Add(home))
                    open.Enqueue(home);
            }
        }
    }

    public void Dispose() => _files.ForEach(file => file.Dispose());

    static string Name(MetadataReader library, StringHandle space, StringHandle name) => $"{library.GetString(space)}.{library.GetString(name)}";

    static string Name(MetadataReader library, EntityHandle reference) => library.GetString(library.GetAssemblyReference((AssemblyReferenceHandle)reference).Name);
}
