namespace Skyline.Engine.Core.Injection;

/// <summary>Marks an injection method, named Construct by convention.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
