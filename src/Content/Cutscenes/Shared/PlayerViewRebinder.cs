using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Cutscenes.Rebinders;
using Skyline.Presentation.Cameras;
using Skyline.Units.Player;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Has the player look where the hero does as play begins, whichever way he came.</summary>
internal sealed class PlayerViewRebinder : AbstractCameraRebinder
{
    private IPlayerProvider _playerProvider = null!;

    /// <summary>Cuts to the player's camera, whose flight from the last picture would lose the hero.</summary>
    public bool Cuts { get; init; }

    public override void Complete()
    {
        var view = CameraManager.GetCamera(CameraType.Game)!;
        if (_playerProvider.Player is { IsExist: true } hero)
        {
            view.AxisRotations = view.AxisRotations with { X = Maths.Heading(hero.Body.Forward) };
        }

        if (Cuts)
        {
            CameraManager.SetCurrentFOV(view.FOV);
            CameraManager.CompleteCurrentBlend();
        }
    }

    protected override void OnPrepare(Container container)
    {
        base.OnPrepare(container);
        _playerProvider = container.Resolve<IPlayerProvider>();
    }
}
