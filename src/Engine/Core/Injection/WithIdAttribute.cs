namespace Skyline.Engine.Core.Injection;

/// <summary>Requests the binding with this id, an enum value or a string.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class WithIdAttribute(object id) : Attribute
{
    public object Id { get; } = id;
}
