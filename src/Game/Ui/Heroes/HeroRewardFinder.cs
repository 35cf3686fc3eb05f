using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Ui.Heroes;

/// <summary>Finds where on the districts' tracks a hero is the reward.</summary>
public sealed class HeroRewardFinder(IDistrictProgressionProvider progressionProvider, IDistrictProgressionService progressionService)
{
    public (DistrictProgression Progression, int Level)? Find(CharacterId hero) => (
        from progression in progressionProvider.GetAllProgressions()
        from reward in progressionService.GetAllRewards(progression.DistrictId)
        where reward.RewardContent?.Content is CharacterContent content && content.CharacterId == hero
        select ((DistrictProgression, int)?)(progression, reward.Level)).FirstOrDefault();
}
