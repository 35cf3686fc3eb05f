using System.Collections;
using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using State = Skyline.Ui.Heroes.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Describes the selected node of a skill tree and plays its purchase.</summary>
public sealed class SkillDetailsView : SkillSheetView<SkillDetailsViewModel>
{
    private const float PauseBeforeFlash = 0.1f;

    /// <summary>Most seconds between the two presses of a double click.</summary>
    private const double DoubleClick = 0.4;

    private double _pricedAt;
    private bool _isDoubleClick;

    /// <summary>The panel as a whole.</summary>
    public required SceneObject Root { get; init; }

    public required Button UnlockButton { get; init; }

    /// <summary>Shown for a skill that the player has.</summary>
    public required SceneObject UnlockedRoot { get; init; }

    /// <summary>Shown for a skill whose parents the player lacks.</summary>
    public required SceneObject LockedSkillView { get; init; }

    /// <summary>Shown for a skill on loan.</summary>
    public required SceneObject LentSkillView { get; init; }

    /// <summary>Shown for a skill that a hero on loan can't learn.</summary>
    public required SceneObject LentHeroView { get; init; }

    public required Label PriceLabel { get; init; }

    public required LocalizedFrase FreeFrase { get; init; }

    public required UiAnimator LevelUpScreenAnimation { get; init; }

    /// <summary>Seconds that the node takes to fill.</summary>
    public float LevelUpFxDuration { get; init; } = 0.4f;

    public int Price
    {
        set
        {
            PriceLabel.Text = value == 0 ? FreeFrase.Value : value.ToString(CultureInfo.InvariantCulture);
            _pricedAt = Runtime.Clock.UnscaledTime;
        }
    }

    public State SkillUpgradeState
    {
        set
        {
            LockedSkillView.IsActive = value == State.Locked;
            UnlockButton.Object.IsActive = value == State.CanUpgrade;
            UnlockedRoot.IsActive = value == State.MaxLevel;
            LentSkillView.IsActive = value == State.Lent;
            LentHeroView.IsActive = value == State.LentHero;
        }
    }

    public void SetActive(bool isActive) => Root.IsActive = isActive;

    protected override void OnBind()
    {
        ViewModel.PlayUnlockAnimation.AddListener(() => StartCoroutine(PlayUnlock(ViewModel.SkillView.Value!)));
        Disposables.Add(ViewModel.ComboViewModels.Subscribe(ShowCombo));
        UnlockButton.Pressed += () => _isDoubleClick = Runtime.Clock.UnscaledTime - _pricedAt < DoubleClick;
        UnlockButton.Clicked += TryUnlock;
    }

    private void TryUnlock()
    {
        // The second press was meant for what led here, before the price could be read.
        if (!_isDoubleClick)
        {
            ViewModel.TryUnlock.Execute(ViewModel.SkillView.Value!.SkillId);
        }
    }

    private IEnumerator PlayUnlock(SkillView node)
    {
        UnlockButton.Object.IsActive = false;
        for (var time = 0f; time < LevelUpFxDuration;)
        {
            yield return null;
            time += Runtime.Clock.UnscaledFrameTime;
            node.SkillLevelUpBackground.Fill = time / LevelUpFxDuration;
        }

        yield return Wait.RealSeconds(PauseBeforeFlash);
        node.PlayLevelUpAnimation();
        LevelUpScreenAnimation.Play();
        yield return Wait.Until(() => !LevelUpScreenAnimation.IsPlaying);
        node.SkillLevelUpBackground.Fill = 0f;
        UnlockedRoot.IsActive = true;
        ViewModel.UnlockAnimationFinished.Execute(node.SkillId);
        node.IsSelected = true;
        node.Button.Focus();
    }
}
