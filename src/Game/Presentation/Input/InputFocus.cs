/*
 * Derives the pointer capture from the battle screen, the open modal windows, the player's choice
 * and the input type. Each change ends in Apply, which compares the result with the input system
 * and acts only on a difference. Initialize subscribes to the runtime's focus event and Dispose
 * leaves it.
 */
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;

namespace Skyline.Presentation.Input;

/// <inheritdoc cref="IInputFocus"/>
public sealed class InputFocus(Runtime runtime, IConfigProviderService configProvider) : IInputFocus, IInitialize, IDisposable
{
    private readonly PlayerInputSettings _settings = configProvider.Get<PlayerInputSettings>()!;
    private readonly HashSet<object> _modals = [];
    private bool _isBattleScreenShown;
    /// <summary>
    /// Set by the player's choice or a lost window focus; showing or hiding the battle screen and
    /// closing a modal clear it.
    /// </summary>
    private bool _isFreed;

    public bool IsPlaying => _isBattleScreenShown && _modals.Count == 0;

    public bool IsCaptured => IsPlaying && !_isFreed && _settings.InputType == InputType.KEYBOARD;

    public void Initialize() => runtime.FocusChanged += OnWindowFocusChanged;

    public void Dispose() => runtime.FocusChanged -= OnWindowFocusChanged;

    public void SetCaptured(bool isCaptured)
    {
        _isFreed = !isCaptured;
        Apply();
    }

    public void SetBattleScreenShown(bool isShown)
    {
        _isBattleScreenShown = isShown;
        SetCaptured(true);
    }

    public void AddModal(object window)
    {
        _modals.Add(window);
        Apply();
    }

    public void RemoveModal(object window)
    {
        // An unknown window changes nothing. With another modal still open IsCaptured stays false,
        // so the pointer can be captured only after the last one closes.
        if (_modals.Remove(window))
        {
            SetCaptured(true);
        }
    }

    private void OnWindowFocusChanged()
    {
        // Regained focus captures nothing by itself; that takes a later SetCaptured(true).
        if (!runtime.HasFocus)
        {
            SetCaptured(false);
        }
    }

    private void Apply()
    {
        if (runtime.Input.CapturesPointer == IsCaptured)
        {
            return;
        }

        runtime.Input.CapturesPointer = IsCaptured;

        // The press that closed a window must not also make the hero jump.
        foreach (var control in _settings.KeyboardConfig.All.Where(static control => !InputActions.CarriesOver(control.Action)))
        {
            control.Consume(runtime.Input);
        }
    }
}
