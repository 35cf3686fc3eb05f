using System.Collections;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Moves the thrown object through one use of a web throw.</summary>
public interface IThrowingObjectBehaviour : IDisposable
{
    event Action<string>? OnThrowAction;

    /// <summary>Raised when the strand to the object has to go.</summary>
    event Action? RemoveWebAction;

    /// <summary>Null once it is destroyed.</summary>
    SceneObject? ThrowingObject { get; }

    void OnUse();

    IEnumerator StageBehaviour(WebThrowStage stage);

    void SkillInterrupt(WebThrowStage stage);

    void SkillComplete();
}
