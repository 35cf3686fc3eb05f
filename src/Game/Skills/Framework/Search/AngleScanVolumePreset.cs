namespace Skyline.Skills.Framework.Search;

/// <summary>A volume that several searches share.</summary>
public sealed record AngleScanVolumePreset(AngleScanVolumeConfig VolumeConfig);
