using System.Numerics;

namespace Skyline.Engine.Cameras;

/// <summary>One frame of a virtual camera: from where it looks, which way and how wide.</summary>
internal readonly record struct CameraShot(Vector3 Position, Quaternion Rotation, float FieldOfView);
