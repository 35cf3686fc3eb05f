using Skyline.Engine.Scenes;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Excludes the mesh on its object from a passive skill's glow.</summary>
public sealed class SkipMeshForCameraEffect : Component;
