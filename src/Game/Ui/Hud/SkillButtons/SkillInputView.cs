/*
 * Connects one skill's view model to a button and to the panel that draws its readiness. Setting
 * CooldownType selects the panel in _reloadBase, and the other setters forward to it. Presses
 * travel from InputButton through Press and Release to the view model's commands, and only while
 * the button is bound and interactable. Dispose unbinds the view, which can then be bound to
 * another skill.
 */
using Skyline.Engine.Ui;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.SkillButtons.Panels;
using Skyline.Utilities.UiAnimations;

namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>A skill button: it reports presses and shows the skill's readiness on the panel for its cooldown type.</summary>
public sealed class SkillInputView : ComponentViewBase<SkillInputViewModel>
{
    /// <summary>
    /// Null until CooldownType is set; Icon, IsActiveCooldown and most of the Set methods throw
    /// before that.
    /// </summary>
    private ReloadBase? _reloadBase;
    private string _action = "";
    private bool _isInteractable = true;
    /// <summary>
    /// Remembered so that IsInteractable and OnEnabled can work out the look again without the view
    /// model.
    /// </summary>
    private bool _isActiveSkill;

    /// <summary>Null on the display of a passive skill.</summary>
    public SkillInputButton? InputButton { get; init; }

    /// <summary>One panel for each cooldown type, all inactive at first.</summary>
    public required IReadOnlyDictionary<SkillCooldownType, ReloadBase> ReloadTypes { get; init; }

    public AnimatedImage? AnimatedImage { get; init; }

    public InputGlyph? Glyph { get; init; }

    public LocalizedCanvasTextController? Caption { get; init; }

    public bool IsBound { get; private set; }

    public SkillCooldownType CooldownType
    {
        set
        {
            _reloadBase?.SetWrapperActive(false);
            // Throws if ReloadTypes has no panel for the type, so the layout must supply each type
            // its skills use.
            _reloadBase = ReloadTypes[value];
            _reloadBase.SetWrapperActive(true);
        }
    }

    public string Action
    {
        get => _action;
        set
        {
            _action = value;
            Glyph?.Actions = [value];
        }
    }

    public string CaptionKey
    {
        set => Caption?.SetKey(value);
    }

    public Sprite? Icon
    {
        // Reaches only the current panel, so after a change of CooldownType the icon has to be set
        // again.
        set => _reloadBase!.SetSprite(value);
    }

    public bool IsActive
    {
        set
        {
            _isActiveSkill = value;
            // The icon looks active only if the skill is ready and the button is interactable, but
            // the ready animation follows the skill alone.
            _reloadBase?.SetSpriteActive(value && _isInteractable);
            _reloadBase?.SetAnimationActive(value);
        }
    }

    public bool IsActiveCooldown
    {
        set => _reloadBase!.IsActive = value;
    }

    public bool IsVisible
    {
        set => Object.IsActive = value;
    }

    public bool IsPressed
    {
        set => AnimatedImage?.SetPressed(value);
    }

    /// <summary>Whether the button takes presses; disabling a held button releases it.</summary>
    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            if (!value)
            {
                // Must run before _isInteractable turns false: Release ignores a button that is
                // not interactable, so the held skill would never get its release.
                InputButton?.PointerUp();
                IsPressed = false;
            }

            _isInteractable = value;
            _reloadBase?.SetSpriteActive(value && _isActiveSkill);
            AnimatedImage?.IsInteractable = value;
        }
    }

    public void SetStartData(float currentCharges, float maxCharges) => _reloadBase!.SetStartData(currentCharges, maxCharges);

    public void SetCooldown(float progress, float duration) => _reloadBase!.SetCooldown(progress, duration);

    public void SetCharges(float progress, float maxCharges) => _reloadBase!.SetCharges(progress, maxCharges);

    public void SetFillProgress(float progress) => _reloadBase?.SetFillProgress(progress);

    public void Press()
    {
        if (_isInteractable && IsBound)
        {
            ViewModel.Press.Execute(_action);
        }
    }

    /// <summary>
    /// Does not check for an earlier press, so a caller such as ResetButtons can send a release for
    /// a button that was not held.
    /// </summary>
    public void Release()
    {
        if (_isInteractable && IsBound)
        {
            ViewModel.Release.Execute(_action);
        }
    }

    public override void Dispose()
    {
        // Ends a held press while the view is still bound, since Release needs both IsBound and
        // ViewModel.
        InputButton?.PointerUp();
        base.Dispose();
        IsBound = false;
    }

    protected override void OnCreated()
    {
        InputButton?.OnPress += Press;
        InputButton?.OnRelease += Release;
        AnimatedImage?.IsInteractable = _isInteractable;
    }

    protected override void OnBind() => IsBound = true;

    /// <summary>
    /// Runs the IsActive setter again with the remembered value, to restore the icon and animation
    /// when the button is shown.
    /// </summary>
    protected override void OnEnabled() => IsActive = _isActiveSkill;
}
