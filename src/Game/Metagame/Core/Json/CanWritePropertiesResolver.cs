using System.Numerics;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Metagame.Core.Json;

/// <summary>Serializes only writable members, private setters included, in a fixed order.</summary>
public sealed class CanWritePropertiesResolver : DefaultContractResolver
{
    /// <summary>Shared, so that each class is examined once for all documents.</summary>
    public static readonly CanWritePropertiesResolver Instance = new();

    private CanWritePropertiesResolver()
    {
    }

    // Reflection promises no order of members, and the stored form needs one: fields before properties, a class's own
    // members before those it inherits, each as declared.
    protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
    [
        .. base.GetSerializableMembers(objectType)
            .OrderBy(member => member is FieldInfo ? 0 : 1)
            .ThenByDescending(member => InheritanceDepth(member.DeclaringType))
            .ThenBy(member => member.MetadataToken),
    ];

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);

        if (!property.Writable && member is PropertyInfo propertyInfo)
        {
            property.Writable = propertyInfo.GetSetMethod(nonPublic: true) is not null;
        }

        if (IsPlainValue(member.DeclaringType!))
        {
            property.PropertyName = member.Name.ToLowerInvariant();
        }

        return property;
    }

    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization) =>
    [
        .. base.CreateProperties(type, memberSerialization)
            .Where(property => property.Writable || property.ShouldSerialize is not null),
    ];

    // Vectors, rotations and colours: their members are x, y, z, w and r, g, b, a in the documents.
    private static bool IsPlainValue(Type type) => type.Namespace == typeof(Vector2).Namespace || type == typeof(Color);

    private static int InheritanceDepth(Type? type)
    {
        var depth = 0;
        for (; type is not null; type = type.BaseType)
        {
            depth++;
        }

        return depth;
    }
}
