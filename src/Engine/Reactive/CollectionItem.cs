namespace Skyline.Engine.Reactive;

/// <summary>An element that was added to or removed from a collection, and its place there.</summary>
public readonly record struct CollectionItem<T>(T Value, int Index);
