/*
 * Draws a scan as a run of growing rings in one full-screen material. StartSensor plays the sound
 * and starts the Scan coroutine, which adds the effect, updates the material each frame and
 * removes it at the end. Scan sets and clears _isScanning, which keeps a second scan from driving
 * the same material at once.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.World.HeroSense;

/// <summary>Sends the rings of a scan out over the city, as a full-screen effect that follows the hero.</summary>
public sealed class SensorDetector(HeroSenseDetectorConfig settings) : Component
{
    private const string Radius = "_Radius";
    private const string OverlayEmission = "_OverlayEmission";
    private const string RevealOrigin = "_RevealOrigin";

    private readonly Material _material =
        new Material("Hero sense", ShaderKind.Wave).With("_Power", settings.WaveWidth).With("_OverlayColor", settings.WaveColor);

    private bool _isScanning;

    /// <summary>Does nothing while rings are still under way.</summary>
    public void StartSensor()
    {
        if (!_isScanning)
        {
            GlobalAudioPlayer.PlaySFX(settings.ScanSound.Key);
            StartCoroutine(Scan());
        }
    }

    private IEnumerator Scan()
    {
        _isScanning = true;
        Runtime.Rendering.AddPostEffect(_material);
        try
        {
            for (var wave = 0; wave < settings.WaveNumber; wave++)
            {
                for (var radius = 0f; radius < settings.WaveRange; radius += settings.WaveSpeed * Runtime.Clock.FrameTime)
                {
                    // Full strength until the ring comes within EmissionRange of WaveRange, then a
                    // linear fade: with ranges of 50 and 10, radius 45 gives 0.5.
                    var strength = MathF.Min((settings.WaveRange - radius) / settings.EmissionRange, 1f);
                    _material.Values.Set(Radius, radius);
                    _material.Values.Set(RevealOrigin, new Vector4(Object.Position, 0f));
                    _material.Values.Set(OverlayEmission, strength * settings.OverlayEmission);
                    yield return null;
                }
            }
        }
        finally
        {
            // Also runs when an exception ends the scan, so the flag cannot block later scans.
            _isScanning = false;
            Runtime.Rendering.RemovePostEffect(_material);
        }
    }
}
