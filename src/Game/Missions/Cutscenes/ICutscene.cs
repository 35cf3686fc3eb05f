using Skyline.Engine.Core.Injection;

namespace Skyline.Missions.Cutscenes;

/// <summary>The component on the root of a cutscene's template.</summary>
public interface ICutscene
{
    event Action? OnComplete;

    void Prepare(Container container);

    /// <summary>Puts the live objects in place of the placeholders.</summary>
    void Rebind();

    void Play();

    /// <summary>Stops a cutscene that still plays and restores what it changed.</summary>
    void Clear();
}
