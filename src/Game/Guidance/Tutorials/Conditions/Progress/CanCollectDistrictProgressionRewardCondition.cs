using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Guidance.Tutorials.Conditions.Progress;

/// <summary>Holds while a reward waits on any district's track.</summary>
public sealed class CanCollectDistrictProgressionRewardCondition : TutorialCondition
{
    private IDistrictProgressionProvider _progressions = null!;

    [Inject]
    public void Construct(IDistrictProgressionProvider progressions) => _progressions = progressions;

    protected override bool Check() => _progressions.GetAllProgressions().Any(static track => track.CanCollectCurrentReward);
}
