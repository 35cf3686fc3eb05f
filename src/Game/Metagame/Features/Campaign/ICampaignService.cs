using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>Finishes campaign levels and hands out what follows them.</summary>
public interface ICampaignService
{
    void CompleteLevel();

    /// <summary>The campaign goes on after a lost level, too.</summary>
    void FailLevel();

    ContentItem CollectLastCaseReward(int caseIndex);

    /// <summary>Adds what is missing to so many times the cash of the last level.</summary>
    Cash MultiplyLastRegularCashReward(int multiplier);
}
