using System.Numerics;

namespace Skyline.Engine.Cameras;

/// <summary>A virtual camera's position, rotation and field of view in one frame.</summary>
internal readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, float FieldOfView);
