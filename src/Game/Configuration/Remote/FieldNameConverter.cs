using System.Reflection;

namespace Skyline.Configuration.Remote;

/// <summary>Maps settings types to their remote keys and back.</summary>
public sealed class FieldNameConverter
{
    private const string Prefix = "v3_";
    private const string Unknown = "none";

    private readonly Dictionary<Type, string> _keys = [];

    /// <summary>Takes the names of the public fields of an object; of two fields with one class the first counts.</summary>
    public FieldNameConverter(object holder)
    {
        foreach (var field in holder.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public).OrderBy(field => field.MetadataToken))
        {
            _keys.TryAdd(field.FieldType, Prefix + field.Name);
        }
    }

    public string Name(Type type) => _keys.GetValueOrDefault(type, Unknown);

    public Type Type(string nameKey) => _keys.FirstOrDefault(entry => entry.Value == nameKey).Key ?? typeof(object);
}
