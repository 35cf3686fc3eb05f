using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>Holds while a campaign mission is in progress.</summary>
public sealed class IsTutorialActiveCondition : TutorialCondition
{
    private TutorialController _tutorial = null!;

    [Inject]
    public void Construct(TutorialController tutorial) => _tutorial = tutorial;

    protected override bool Check() => _tutorial.IsFreePlayTutorialActive;
}
