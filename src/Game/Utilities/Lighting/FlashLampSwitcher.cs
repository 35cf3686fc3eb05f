using Skyline.Utilities.Scenes;

namespace Skyline.Utilities.Lighting;

/// <summary>Switches all lamps on for the night and off after it.</summary>
public sealed class FlashLampSwitcher : Singletone<FlashLampSwitcher>
{
    private readonly List<FlashLightController> _lights = [];
    private bool _prevFlashState;
    private bool _currentFlashState;

    private bool IsChanging => _prevFlashState != _currentFlashState;

    public static bool IsEnableLight(TimeState time) => time == TimeState.Night;

    public void Prepare(TimeState prev, TimeState next)
    {
        _prevFlashState = IsEnableLight(prev);
        _currentFlashState = IsEnableLight(next);
        if (_prevFlashState)
        {
            return;
        }

        foreach (var light in _lights)
        {
            light.SetIntensity(0f);
            light.SetState(_currentFlashState);
        }
    }

    /// <summary>Applies the transition's progress, 0 to 1.</summary>
    public void SetVisual(float val)
    {
        if (!IsChanging)
        {
            return;
        }

        val = Math.Clamp(val, 0f, 1f);
        foreach (var light in _lights)
        {
            light.SetIntensity(_currentFlashState ? val : 1f - val);
        }
    }

    /// <summary>Lamps added during a transition are left alone until its next step.</summary>
    public void AddLight(FlashLightController flash)
    {
        if (!IsChanging)
        {
            flash.SetState(_currentFlashState);
        }

        _lights.Add(flash);
    }

    public void RemoveLight(FlashLightController flash) => _lights.Remove(flash);
}
