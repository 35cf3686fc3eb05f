using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <inheritdoc cref="ILobbyCamera"/>
public sealed class LobbyCamera : Component, ILobbyCamera
{
    private VirtualCamera? _camera;

    public float FOV => Camera.FieldOfView;

    private VirtualCamera Camera => _camera ??= Object.Require<VirtualCamera>();

    public void SetFOV(float fov) => Camera.FieldOfView = fov;
}
