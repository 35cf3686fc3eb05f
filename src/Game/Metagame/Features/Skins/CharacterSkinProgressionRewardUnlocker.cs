using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Unlocks a skin when the player collects it on the progression of a district.</summary>
public sealed class CharacterSkinProgressionRewardUnlocker(
    CharacterSkinProgressionRewardUnlockerState state, CharacterSkinProgressionRewardUnlockerConfig configuration)
    : CharacterSkinUnlocker(state.CharacterSkinId), IConsumeGameMetricUnlocker
{
    public SpriteAssetId NameIconId => configuration.NameIconId;

    public LocalizationId LocalizedNameKey => configuration.LocalizedNameKey;

    public LocalizationId LocalizedDescriptionKey => configuration.LocalizedDescriptionKey;

    public override bool CanUnlock => state.CanUnlock;

    public void SetUnlocked() => state.CanUnlock = true;

    public bool ConsumeMetric(IGameMetric metric)
    {
        var isMine = metric is CharacterSkinProgressionRewardCollectedMetric collected && collected.CharacterSkinId == CharacterSkinId;
        if (isMine)
        {
            SetUnlocked();
        }

        return isMine;
    }
}
