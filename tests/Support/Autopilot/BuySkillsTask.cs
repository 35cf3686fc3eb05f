using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Missions.Flow;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.TestSupport.Autopilot;

/// <summary>After each mission, spends the cash on the hero screen: on the hero who plays first, then on the others.</summary>
internal sealed class BuySkillsTask : IAutopilotTask
{
    private readonly GameDriver _game;
    private bool _wasPaid;

    public BuySkillsTask(GameDriver game)
    {
        _game = game;
        game.Service<SignalBus>().Subscribe<CampaignMissionCompleteEndSignal>(signal => _wasPaid = signal.CompletedLevel > 2);
    }

    public bool IsDue => IsOpen || (_wasPaid && _game.HasControl);

    private bool IsOpen => _game.Service<IViewInfoProvider>().GetCurrentViewName() == nameof(SkillsScreenViewMediator);

    public IEnumerator Play()
    {
        if (!IsOpen)
        {
            yield return FindBuyer() is null ? null : GamepadBot.Tap(PadButton.Select);
            _wasPaid = false;
            yield break;
        }

        yield return Wait.RealSeconds(0.5f);
        yield return Runtime.Current.Ui.IsLocked ? null : TakeStep();
    }

    private IEnumerator TakeStep()
    {
        var scenes = Runtime.Current.Scenes;
        if (FindBuyer() is not { } buyer)
        {
            return GamepadBot.Tap(PadButton.East);
        }

        if (scenes.Find<SkillDetailsView>() is { } details)
        {
            return _game.Service<ICharacterSkillService>().CanObtain(new SkillId(details.ViewModel.SkillId.Value))
                ? Mouse.Click(details.UnlockButton)
                : GamepadBot.Tap(PadButton.East);
        }

        if (_game.Service<IViewCharacterSelectionProvider>().SelectedCharacterId != buyer.Id)
        {
            return Mouse.Click(scenes.FindAll<CharacterSelectButtonView>().Single(portrait => portrait.CharacterId == buyer.Id));
        }

        return scenes.Find<SkillsScreenView>()!.ViewModel.CurrentTabType.Value == TabButtonView.TabType.Skills
            ? Mouse.Click(scenes.FindAll<SkillView>().First(static node => node.ViewModel.CanUpgradeSkill.Value))
            : GamepadBot.Tap(PadButton.RightShoulder);
    }

    private Character? FindBuyer()
    {
        var skills = _game.Service<ICharacterSkillService>();
        return _game.Service<ICharacterProvider>().GetObtained()
            .OrderBy(hero => hero.Id != _game.HeroName)
            .FirstOrDefault(hero => CanBuyAny(skills.GetRootSkills(hero.Id)));

        bool CanBuyAny(IReadOnlyList<SkillSlot> slots) =>
            slots.Any(slot => skills.CanObtain(slot.Skill.Id) || CanBuyAny(skills.GetChildSkills(slot.Skill.Id)));
    }
}
