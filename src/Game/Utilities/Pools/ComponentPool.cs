using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of objects of any kind.</summary>
public sealed class ComponentPool : Pool<Component>;
