using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Guidance.Tutorials.Conditions.Progress;

/// <summary>Holds once a district's track is open.</summary>
public sealed class DistrictProgressionIsUnlockedCondition(DistrictId districtId) : TutorialCondition
{
    private IDistrictProgressionProvider _progressions = null!;

    [Inject]
    public void Construct(IDistrictProgressionProvider progressions) => _progressions = progressions;

    protected override bool Check() => _progressions.GetProgression(districtId).IsUnlocked;
}
