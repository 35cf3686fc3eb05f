/*
 * Shows one squad member from its view model and reports clicks on the card. The setters pass each
 * value to a child view: MemberState restyles the whole card, while AttackPower and UltimateState
 * both drive UltimateView. A click runs TrySelect, which sends the card's own view model with the
 * command. The last ultimate state is kept in _ultimateState and applied again when the card is
 * enabled.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.SkillButtons.Panels;

namespace Skyline.Ui.Hud.Squad;

/// <summary>A waiting hero's card: portrait, name, health, ultimate charge and hotkey.</summary>
public sealed class HeroSquadMemberView : ComponentViewBase<HeroSquadMemberViewModel>
{
    /// <summary>
    /// Starts as NotObtained, so a card enabled before any state arrives hides its ultimate.
    /// </summary>
    private HeroSquadMemberUltimate _ultimateState;

    public required Image BackgroundIcon { get; init; }

    public required LocalizedCanvasTextController NameLabel { get; init; }

    public required Sprite SelectedBack { get; init; }

    public required Sprite ActiveBack { get; init; }

    public required Sprite DeadBack { get; init; }

    public required CharacterSelectButtonView CharacterSelectView { get; init; }

    public required UltimatePanel UltimateView { get; init; }

    public required HealthBar HealthBar { get; init; }

    public required Button SelectButton { get; init; }

    public required InputGlyph Glyph { get; init; }

    public IReadOnlyList<SceneObject> SelectedIndicators { get; init; } = [];

    public IReadOnlyList<SceneObject> NotSelectedIndicators { get; init; } = [];

    public HeroSquadMemberState MemberState
    {
        set
        {
            var isSelected = value == HeroSquadMemberState.Selected;
            CharacterSelectView.SetSelected(isSelected);
            // A dead hero uses the portrait's look for a character that is not obtained.
            CharacterSelectView.IsObtained = value != HeroSquadMemberState.Dead;
            SetActive(SelectedIndicators, isSelected);
            // Dead counts as not selected here, so a dead hero shows the same indicators as an
            // active one and differs by background and portrait.
            SetActive(NotSelectedIndicators, !isSelected);
            BackgroundIcon.Sprite = isSelected ? SelectedBack : value == HeroSquadMemberState.Dead ? DeadBack : ActiveBack;
        }
    }

    public Sprite? Icon
    {
        set => CharacterSelectView.Icon = value;
    }

    public LocalizedFrase? Name
    {
        set => NameLabel.SetKey(value?.FraseKey);
    }

    public float Health
    {
        set => HealthBar.SetHealthImpact(value);
    }

    public HealthBarConfiguration HealthBarConfiguration
    {
        set => HealthBar.SetConfiguration(value);
    }

    public float AttackPower
    {
        // Expects a share from 0 to 1. It moves the fill and its colour but does not start the
        // flare.
        set => UltimateView.SetFillProgress(value);
    }

    public HeroSquadMemberUltimate UltimateState
    {
        set
        {
            _ultimateState = value;
            // IsVisible also decides on the flare, from the fill at that moment: at 0.8 the panel
            // shows without it, at 1 with it.
            UltimateView.IsVisible = value != HeroSquadMemberUltimate.NotObtained;
            UltimateView.IsActive = value == HeroSquadMemberUltimate.ReadyToUse;
        }
    }

    public IReadOnlyList<string> Hotkeys
    {
        set => Glyph.Actions = value;
    }

    public bool IsVisible
    {
        set => Object.IsActive = value;
    }

    /// <summary>
    /// Passes the view model as the argument, so a handler shared by several cards can tell which
    /// hero was chosen.
    /// </summary>
    public void TrySelect() => ViewModel.TrySelect.Execute(ViewModel);

    protected override void OnBind() => SelectButton.Clicked += TrySelect;

    /// <summary>
    /// Goes through the setter, not just the field, so that the panel's visibility is set and its
    /// fill is read again.
    /// </summary>
    protected override void OnEnabled() => UltimateState = _ultimateState;

    private static void SetActive(IReadOnlyList<SceneObject> objects, bool isActive)
    {
        foreach (var indicator in objects)
        {
            indicator.IsActive = isActive;
        }
    }
}
