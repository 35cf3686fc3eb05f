using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Presentation.Cameras;

/// <summary>Makes the switch to a cutscene's camera a cut instead of a blend.</summary>
public sealed class CutsceneCameraActivationHandler : Component
{
    private IPlayerProvider _playerProvider = null!;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnEnabled()
    {
        if (_playerProvider.IsPlayerExist)
        {
            _playerProvider.Player!.Animator.CompleteCameraBlend();
        }
    }
}
