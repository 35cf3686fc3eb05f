using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Now and then spends the cash on the hero screen: on the hero who plays first, then on the others.</summary>
internal sealed class BuySkillsTask(GameDriver game) : IAutopilotTask
{
    private const double SecondsBetweenLooks = 30;

    private double _nextLook;
    private bool _wantsToBuy;

    public bool IsDue
    {
        get
        {
            var now = Runtime.Current.Clock.UnscaledTime;
            if (now > _nextLook && game.HasControl && game.Hero.State.IsOnGround)
            {
                _nextLook = now + SecondsBetweenLooks;
                _wantsToBuy = FindBuyer() is not null;
            }

            return IsOpen || (_wantsToBuy && game.HasControl);
        }
    }

    private bool IsOpen => game.Service<IViewInfoProvider>().GetCurrentViewName() == nameof(SkillsScreenViewMediator);

    public IEnumerator Play()
    {
        if (!IsOpen)
        {
            yield return GamepadBot.Tap(PadButton.Select);
            _wantsToBuy = false;
            yield break;
        }

        yield return Wait.RealSeconds(0.5f);

        // A tutorial may have led out of the screen meanwhile.
        if (!Runtime.Current.Ui.IsLocked && IsOpen && Runtime.Current.Scenes.Find<SkillsScreenView>() is not null)
        {
            yield return TakeStep();
        }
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
            return game.Service<ICharacterSkillService>().CanObtain(new SkillId(details.ViewModel.SkillId.Value))
                ? Mouse.Click(details.UnlockButton)
                : GamepadBot.Tap(PadButton.East);
        }

        if (game.Service<IViewCharacterSelectionProvider>().SelectedCharacterId != buyer.Id)
        {
            return Mouse.Click(scenes.FindAll<CharacterSelectButtonView>().Single(portrait => portrait.CharacterId == buyer.Id));
        }

        return scenes.FindAll<SkillView>().FirstOrDefault(static node => node.ViewModel.CanUpgradeSkill.Value) is { } skill
            ? Mouse.Click(skill)
            : GamepadBot.Tap(PadButton.RightShoulder);
    }

    private Character? FindBuyer()
    {
        var skills = game.Service<ICharacterSkillService>();
        return game.Service<ICharacterProvider>().GetObtained()
            .OrderBy(hero => hero.Id != game.HeroName)
            .FirstOrDefault(hero => CanBuyAny(skills.GetRootSkills(hero.Id)));

        bool CanBuyAny(IReadOnlyList<SkillSlot> slots) =>
            slots.Any(slot => skills.CanObtain(slot.Skill.Id) || CanBuyAny(skills.GetChildSkills(slot.Skill.Id)));
    }
}
