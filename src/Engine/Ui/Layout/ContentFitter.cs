using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Layout;

/// <summary>Sizes an element to its content.</summary>
public sealed class ContentFitter : UiComponent
{
    private bool _fitsWidth;
    private bool _fitsHeight;

    public bool FitsWidth
    {
        get => _fitsWidth;
        set => SetLayout(ref _fitsWidth, value);
    }

    public bool FitsHeight
    {
        get => _fitsHeight;
        set => SetLayout(ref _fitsHeight, value);
    }

    internal bool Fits(int axis) => axis == 0 ? _fitsWidth : _fitsHeight;
}
