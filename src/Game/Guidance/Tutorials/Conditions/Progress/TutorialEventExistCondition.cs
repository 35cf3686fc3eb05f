using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;

namespace Skyline.Guidance.Tutorials.Conditions.Progress;

/// <summary>Holds once a tutorial event was recorded.</summary>
public sealed class TutorialEventExistCondition(TutorialEventId tutorialEvent) : TutorialCondition
{
    private ITutorialService _tutorials = null!;

    [Inject]
    public void Construct(ITutorialService tutorials) => _tutorials = tutorials;

    protected override bool Check() => _tutorials.HasEvent(tutorialEvent);
}
