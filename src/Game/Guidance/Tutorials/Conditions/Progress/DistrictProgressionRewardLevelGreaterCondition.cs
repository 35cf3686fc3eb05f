using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Guidance.Tutorials.Conditions.Progress;

/// <summary>Holds once a reward above a level was collected in any district.</summary>
public sealed class DistrictProgressionRewardLevelGreaterCondition(int level) : TutorialCondition
{
    private IDistrictProgressionProvider _progressions = null!;

    [Inject]
    public void Construct(IDistrictProgressionProvider progressions) => _progressions = progressions;

    protected override bool Check() => _progressions.GetAllProgressions().Any(track => track.CurrentRewardLevel - 1 > level);
}
