/*
 * Registers the camera effects, then the camera manager from its template, the follower, the
 * rotation input and the controller. Since binding order is tick order, the controller's turn
 * comes after those of the follower and the input.
 */
using Skyline.Engine.Composition;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;

namespace Skyline.App.Installers;

/// <summary>Binds the cameras, what they follow and who turns them.</summary>
public static class CameraBindings
{
    public static void BindCameras(this Bindings bindings, ITemplate<SingleCameraManager> cameras)
    {
        bindings.Bind<ICameraEffectsConfiguration, CameraEffectsConfiguration>();
        bindings.Bind<CameraEffectsService>().AsInterfaces();
        bindings.BindObject(cameras).As<ICameraManager>();
        bindings.Bind<UnitTransformFollower>().AsInterfacesAndSelf();
        bindings.Bind<RotationInput>().AsInterfaces();
        bindings.Bind<CameraController>().AsInterfaces();
    }
}
