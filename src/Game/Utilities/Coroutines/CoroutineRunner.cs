using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Coroutines;

/// <summary>A component that others can run coroutines on.</summary>
public abstract class CoroutineRunner : Component, ICoroutineRunner
{
    public bool IsExist => IsAlive;
}
