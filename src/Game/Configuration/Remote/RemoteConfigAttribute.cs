namespace Skyline.Configuration.Remote;

/// <summary>Marks a field whose value may come from remote values.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RemoteConfigAttribute : Attribute;
