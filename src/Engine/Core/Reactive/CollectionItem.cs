namespace Skyline.Engine.Core.Reactive;

/// <summary>An added or removed element and its index.</summary>
public readonly record struct CollectionItem<T>(T Value, int Index);
