using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Guidance.Tutorials.Conditions.Progress;

/// <summary>Holds once a district's track is past a level.</summary>
public sealed class DistrictProgressionLevelGreaterCondition(DistrictId districtId, int level) : TutorialCondition
{
    private IDistrictProgressionProvider _progressions = null!;

    [Inject]
    public void Construct(IDistrictProgressionProvider progressions) => _progressions = progressions;

    protected override bool Check() => _progressions.GetProgression(districtId).LevelInfo.Level > level;
}
