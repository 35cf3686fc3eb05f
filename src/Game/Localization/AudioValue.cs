using Skyline.Engine.Audio;

namespace Skyline.Localization;

/// <summary>The audio clip of one language.</summary>
public readonly record struct AudioValue(SoundClip? Clip, SystemLanguage Language);
