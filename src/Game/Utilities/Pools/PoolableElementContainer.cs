using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>A template of pooled objects and the tag under which they are asked for.</summary>
public sealed record PoolableElementContainer(string Tag, ITemplate<PoolableElement>? Prefab);
