using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>Draws speed lines over the main camera's image.</summary>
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

    /// <summary>A full-screen pass is expensive, so it runs only while lines are visible.</summary>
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
            Runtime.Rendering.AddPostEffect(_material);
        }
        else
        {
            Runtime.Rendering.RemovePostEffect(_material);
        }
    }
}
