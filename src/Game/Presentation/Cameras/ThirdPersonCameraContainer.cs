namespace Skyline.Presentation.Cameras;

/// <summary>A camera and the mode that it serves.</summary>
public sealed record ThirdPersonCameraContainer(CameraType CameraType, IThirdPersonCamera Camera);
