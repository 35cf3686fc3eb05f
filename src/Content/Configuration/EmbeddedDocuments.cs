using System.Reflection;

namespace Skyline.Content.Configuration;

/// <summary>The JSON files embedded in an assembly, by their path in its project.</summary>
internal sealed class EmbeddedDocuments(Assembly assembly)
{
    // A build on Windows names the resources with backslashes.
    private readonly Dictionary<string, string> _resources =
        assembly.GetManifestResourceNames().ToDictionary(name => name.Replace('\\', '/'));

    public IEnumerable<string> EndingWith(string suffix) =>
        _resources.Keys.Where(path => path.EndsWith(suffix, StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    public string Read(string path)
    {
        var name = _resources.GetValueOrDefault(path) ?? throw new FileNotFoundException($"The game was built without {path}.");
        using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
