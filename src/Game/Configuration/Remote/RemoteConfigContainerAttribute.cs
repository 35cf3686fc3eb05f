namespace Skyline.Configuration.Remote;

/// <summary>Marks a class that holds settings which may come from remote values.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RemoteConfigContainerAttribute : Attribute;
