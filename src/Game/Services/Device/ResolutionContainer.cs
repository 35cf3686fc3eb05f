using Skyline.App.Settings;

namespace Skyline.Services.Device;

/// <summary>Where cameras stand on a screen of one form, its width over its height.</summary>
public sealed record ResolutionContainer(float Aspect, CameraOffsetSettings Settings);
