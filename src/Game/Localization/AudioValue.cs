using Skyline.Engine.Sound;

namespace Skyline.Localization;

/// <summary>What is spoken in one language.</summary>
public readonly record struct AudioValue(SoundClip? Clip, SystemLanguage Language);
