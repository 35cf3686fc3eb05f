using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Json;

/// <summary>Writes type tags as bare class names and reads them from a closed list of classes.</summary>
/// <remarks>Documents come from outside the program: nothing but the listed classes is ever made from a tag.</remarks>
public sealed class TypeNameSerializationBinder : ISerializationBinder
{
    private readonly Dictionary<string, Type> _typesByName = [];

    public TypeNameSerializationBinder(IEnumerable<Type> taggedTypes)
    {
        AssertUtils.NotNull(taggedTypes, nameof(taggedTypes));

        foreach (var type in taggedTypes)
        {
            _typesByName.TryAdd(type.Name, type);
        }
    }

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        assemblyName = null;
        typeName = serializedType.Name;
    }

    public Type BindToType(string? assemblyName, string typeName) =>
        _typesByName.TryGetValue(typeName, out var type)
            ? type
            : throw new JsonSerializationException($"Can't resolve type for assemblyName:{assemblyName}, typeName:{typeName}");
}
