using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;

namespace Skyline.TestSupport;

/// <summary>Notes everything that the player is given for good, and finds what the saved game lacks of it.</summary>
internal sealed class Ledger
{
    private readonly GameDriver _game;
    private readonly HashSet<string> _given = [];

    public Ledger(GameDriver game)
    {
        _game = game;
        var signals = game.Service<SignalBus>();
        signals.Subscribe<CharacterObtainedSignal>(signal => _given.Add(signal.CharacterId));
        signals.Subscribe<CharacterSkillObtainedSignal>(signal => _given.Add(signal.SkillId));
        signals.Subscribe<GadgetObtainedSignal>(signal => _given.Add(signal.GadgetId));
        signals.Subscribe<GadgetSkillObtainedSignal>(signal => _given.Add(signal.SkillId));
        signals.Subscribe<CharacterSkinObtainedSignal>(signal => _given.Add(signal.CharacterSkinId));
    }

    public int Count => _given.Count;

    public IEnumerable<string> FindMissing() => _given.Except(
        from hero in _game.Service<IGameStateStorage>().Get().CharacterSet.Characters
        from thing in (IEnumerable<string>)
        [
            hero.Id,
            .. hero.Skills.Select(static skill => skill.Id),
            .. hero.SkinSet.Skins.Select(static skin => skin.Id),
            .. hero.GadgetSet.Gadgets.Select(static gadget => gadget.Id),
            .. hero.GadgetSet.Gadgets.SelectMany(static gadget => gadget.Skills).Select(static skill => skill.Id),
        ]
        select thing);
}
