using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions.Screens;

/// <summary>Compares whether a tagged object is active; it fails while there is no such object.</summary>
public sealed class GameObjectActiveCondition(TutorialTargetObjectTag targetObjectTag, bool isActive) : TutorialCondition
{
    private TutorialController _tutorial = null!;

    [Inject]
    public void Construct(TutorialController tutorial) => _tutorial = tutorial;

    protected override bool Check() =>
        _tutorial.GetObjectByTag(targetObjectTag.ToString()) is { IsAlive: true } target && target.IsActiveInScene == isActive;
}
