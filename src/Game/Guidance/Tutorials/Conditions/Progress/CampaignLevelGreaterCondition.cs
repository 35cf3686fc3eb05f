using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Guidance.Tutorials.Conditions.Progress;

/// <summary>Holds once the campaign is past a level.</summary>
public sealed class CampaignLevelGreaterCondition(int level) : TutorialCondition
{
    private ICampaignLevelProvider _campaign = null!;

    [Inject]
    public void Construct(ICampaignLevelProvider campaign) => _campaign = campaign;

    protected override bool Check() => _campaign.CurrentLevel > level;
}
