namespace Skyline.Engine.Composition;

/// <summary>Marks the method, by custom named Construct, through which an object receives its services.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
