namespace Skyline.Engine.Composition;

/// <summary>Asks for the binding that carries this identifier, an enumeration value or a text.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class WithIdAttribute(object id) : Attribute
{
    public object Id { get; } = id;
}
