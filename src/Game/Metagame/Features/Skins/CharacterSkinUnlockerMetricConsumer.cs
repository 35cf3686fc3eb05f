using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Counts toward the skins that the player may have, and tells which are new.</summary>
public sealed class CharacterSkinUnlockerMetricConsumer(
    IGameStateStorage gameStateStorage,
    ISignalObserver signalObserver,
    ICharacterSkinUnlockerSetProvider characterSkinUnlockerSetProvider) : IGameMetricConsumer
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);
    private readonly ICharacterSkinUnlockerSetProvider _unlockerSetProvider = AssertUtils.Required(characterSkinUnlockerSetProvider);

    public void ConsumeMetric(IGameMetric gameMetric)
    {
        var unlockers = _unlockerSetProvider.Get();
        var before = Unlockable(unlockers);
        if (!unlockers.ConsumeMetric(gameMetric))
        {
            return;
        }

        _gameStateStorage.Save(_gameStateStorage.Get());
        CharacterSkinId[] unlocked = [.. Unlockable(unlockers).Except(before)];
        if (unlocked.Length > 0)
        {
            _signalObserver.Fire(new CharacterSkinUnlockedSignal(unlocked));
        }
    }

    private static CharacterSkinId[] Unlockable(CharacterSkinUnlockerSet unlockers) =>
        [.. unlockers.Unlockers.Where(unlocker => unlocker.CanUnlock).Select(unlocker => unlocker.CharacterSkinId)];
}
