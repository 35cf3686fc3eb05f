using Skyline.Engine.Composition;
using Skyline.Engine.Drawing;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>Draws the lines of speed over the picture of the main camera.</summary>
public sealed class CustomPostProcessing : Component
{
    private ICameraEffectsService _service = null!;
    private Material _material = null!;
    private bool _isShown;

    [Inject]
    public void Construct(ICameraEffectsConfiguration configuration, ICameraEffectsService service)
    {
        _material = configuration.AnimeSpeedEffect;
        _service = service;
        _service.OnEnabledStateChanged += Enable;
    }

    /// <summary>A pass over the whole picture costs time, so there is one only while there are lines to see.</summary>
    protected override void OnLateFrame() => Show(_service.AnimeSpeedEffectPower >= CameraEffectsService.SmallestChange);

    protected override void OnDisabled() => Show(false);

    protected override void OnDestroyed() => _service.OnEnabledStateChanged -= Enable;

    private void Enable(bool isEnabled) => IsEnabled = isEnabled;

    private void Show(bool isShown)
    {
        if (isShown == _isShown)
        {
            return;
        }

        _isShown = isShown;
        if (isShown)
        {
            Runtime.Drawing.AddScreenPass(_material);
        }
        else
        {
            Runtime.Drawing.RemoveScreenPass(_material);
        }
    }
}
