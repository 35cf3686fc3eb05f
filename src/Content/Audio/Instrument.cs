using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>Plays one note. Drums have no pitch, and what is struck or plucked rings for as long as it does.</summary>
internal delegate AudioBuffer Instrument(float pitch, float seconds);
