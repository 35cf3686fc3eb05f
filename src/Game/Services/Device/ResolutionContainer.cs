using Skyline.Configuration.Settings;

namespace Skyline.Services.Device;

/// <summary>Camera offsets for one aspect ratio.</summary>
public sealed record ResolutionContainer(float Aspect, CameraOffsetSettings Settings);
