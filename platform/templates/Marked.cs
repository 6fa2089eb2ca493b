using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Zintaro.Platform;

/// <summary>Finds the static methods that bear an attribute, in the program and all projects that it references.</summary>
/// <remarks>It reads the assemblies' own tables: asking each of some thousand types would cost the start of the program a tenth of a second.</remarks>
public static class Marked
{
    const string OwnNames = "Zintaro";

    public static IEnumerable<MethodInfo> Methods(Type attribute) => Storeys().SelectMany(storey => Methods(storey, attribute.Name));

    static List<Assembly> Storeys()
    {
        var found = new List<Assembly> { typeof(Marked).Assembly };
        if (Assembly.GetEntryAssembly() is { } program && program != found[0])
            found.Add(program);
        for (var i = 1; i < found.Count; i++)
            foreach (var below in found[i].GetReferencedAssemblies())
                if (below.Name!.StartsWith(OwnNames, StringComparison.Ordinal) && !found.Exists(a => a.GetName().Name == below.Name))
                    found.Add(Assembly.Load(below));
        return found;
    }

    static unsafe List<MethodInfo> Methods(Assembly storey, string attribute)
    {
        var found = new List<MethodInfo>();
        if (!storey.TryGetRawMetadata(out var start, out var length))
            return found;

        var tables = new MetadataReader(start, length);
        foreach (var handle in tables.CustomAttributes)
        {
            var mark = tables.GetCustomAttribute(handle);
            if (mark.Parent.Kind == HandleKind.MethodDefinition && tables.StringComparer.Equals(NameOf(mark.Constructor), attribute)
                && storey.ManifestModule.ResolveMethod(MetadataTokens.GetToken(mark.Parent)) is MethodInfo method && !found.Contains(method))
                found.Add(method);
        }

        return found;

        StringHandle NameOf(EntityHandle constructor) => constructor.Kind switch
        {
            HandleKind.MethodDefinition => tables.GetTypeDefinition(tables.GetMethodDefinition((MethodDefinitionHandle)constructor).GetDeclaringType()).Name,
            _ when tables.GetMemberReference((MemberReferenceHandle)constructor).Parent is { Kind: HandleKind.TypeReference } type
                => tables.GetTypeReference((TypeReferenceHandle)type).Name,
            _ => default,
        };
    }
}
