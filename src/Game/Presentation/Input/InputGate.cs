/*
 * Listens to the view model of the on-screen controls and keeps flags from which AllowsMovement
 * and Allows are computed on each read. Everything is allowed until an event says otherwise.
 */
using Skyline.Ui.Hud.Input;

namespace Skyline.Presentation.Input;

/// <summary>Tracks which on-screen controls are hidden or disabled, so that their keys are silent too.</summary>
public sealed class InputGate
{
    private readonly HashSet<string> _enabledActions = [];
    private bool _isHidden;
    private bool _isInvisible;
    private bool _isDisabled;

    public InputGate(InputPopupViewModel popup)
    {
        popup.TryShow.AddListener(_ => _isHidden = false);
        popup.Hide.AddListener(_ => _isHidden = true);
        popup.MakeVisible.AddListener(() => _isInvisible = false);
        popup.MakeInvisible.AddListener(() => _isInvisible = true);
        popup.SetAllButtonsEnabled.AddListener(() => _isDisabled = false);
        popup.SetButtonsEnabled.AddListener(_enabledActions.UnionWith);
        popup.SetAllButtonsDisabled.AddListener(() =>
        {
            _isDisabled = true;
            // Drops earlier exceptions, so only actions enabled after this event pass.
            _enabledActions.Clear();
        });
    }

    public bool AllowsMovement => !_isHidden && !_isInvisible && !_isDisabled;

    /// <summary>
    /// After disabling all and enabling "Jump", Jump passes, Attack doesn't, and AllowsMovement is
    /// false; hiding the controls blocks Jump too.
    /// </summary>
    public bool Allows(string action) => !_isHidden && !_isInvisible && (!_isDisabled || _enabledActions.Contains(action));
}
