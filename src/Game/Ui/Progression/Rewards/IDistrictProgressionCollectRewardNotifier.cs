using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>Opens the popup that presents a collected reward, or refills it.</summary>
public interface IDistrictProgressionCollectRewardNotifier
{
    void Notify(IContent droppedRewardContent, string? droppedRewardLabelKey, bool isNextRewardAds, DistrictId districtId);
}
