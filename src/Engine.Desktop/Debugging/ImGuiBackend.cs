using System.Numerics;
using ImGuiNET;
using Raylib_cs;
using Skyline.Engine.Core;
using Skyline.Engine.Desktop.Rendering;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using MouseButton = Skyline.Engine.Input.MouseButton;

namespace Skyline.Engine.Desktop.Debugging;

/// <summary>Feeds Dear ImGui from the engine's input, so that scripts can work it too, and draws its triangles.</summary>
internal sealed class ImGuiBackend : IDisposable
{
    private const int VertexSize = 20;

    private static readonly (Key Key, ImGuiKey Code)[] EditingKeys =
    [
        (Key.Backspace, ImGuiKey.Backspace), (Key.Delete, ImGuiKey.Delete), (Key.Enter, ImGuiKey.Enter), (Key.Tab, ImGuiKey.Tab),
        (Key.Left, ImGuiKey.LeftArrow), (Key.Right, ImGuiKey.RightArrow), (Key.Up, ImGuiKey.UpArrow), (Key.Down, ImGuiKey.DownArrow),
        (Key.Home, ImGuiKey.Home), (Key.End, ImGuiKey.End), (Key.Space, ImGuiKey.Space),
    ];

    // Only numbers are ever typed.
    private static readonly (Key Key, char Character)[] Characters =
    [
        (Key.Minus, '-'), (Key.Period, '.'), .. Enumerable.Range(0, 10).Select(static digit => (Key.Zero + digit, (char)('0' + digit))),
    ];

    private readonly IntPtr _context = ImGui.CreateContext();
    private readonly ShaderProgram _program = new("debug.vert", "window.frag");
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _font;

    public unsafe ImGuiBackend()
    {
        var io = ImGui.GetIO();
        io.NativePtr->IniFilename = null;
        io.ConfigFlags |= ImGuiConfigFlags.NavEnableKeyboard;
        io.Fonts.GetTexDataAsRGBA32(out byte* pixels, out var width, out var height);
        _font = Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        io.Fonts.SetTexID((IntPtr)_font);
    }

    public static void BeginFrame(Runtime runtime)
    {
        var (io, input, size) = (ImGui.GetIO(), runtime.Input, runtime.Ui.ScreenSize);
        io.DisplaySize = size;
        io.DeltaTime = Math.Max(runtime.Clock.UnscaledFrameTime, 0.001f);
        io.FontGlobalScale = Math.Max(1f, MathF.Round(size.Y / 900f));
        var pointer = input.CapturesPointer ? new Vector2(-float.MaxValue) : input.Pointer with { Y = size.Y - input.Pointer.Y };
        io.AddMousePosEvent(pointer.X, pointer.Y);
        io.AddMouseButtonEvent(0, input.IsDown(MouseButton.Left) || input.WasPressed(MouseButton.Left));
        io.AddMouseWheelEvent(input.Wheel.X, input.Wheel.Y);
        foreach (var (key, code) in EditingKeys)
        {
            io.AddKeyEvent(code, input.IsDown(key) || input.WasPressed(key));
        }

        foreach (var (key, character) in Characters)
        {
            if (input.WasPressed(key))
            {
                io.AddInputCharacter(character);
            }
        }

        ImGui.NewFrame();
    }

    public void EndFrame()
    {
        ImGui.Render();
        var data = ImGui.GetDrawData();
        var size = data.DisplaySize;
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.EnableScissorTest();
        _program.Use();
        _program.SetSlot(MaterialValues.MainTexture, 0);
        _program.Set("ToClipSpace", new Matrix4x4(2f / size.X, 0f, 0f, 0f, 0f, -2f / size.Y, 0f, 0f, 0f, 0f, 1f, 0f, -1f, 1f, 0f, 1f));
        Rlgl.EnableTexture(_font);
        Rlgl.EnableVertexArray(_array);
        for (var i = 0; i < data.CmdListsCount; i++)
        {
            Draw(data.CmdLists[i], size.Y);
        }

        Rlgl.DisableVertexArray();
        Rlgl.DisableScissorTest();
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        Rlgl.UnloadTexture(_font);
        Rlgl.UnloadVertexArray(_array);
        _program.Dispose();
        ImGui.DestroyContext(_context);
    }

    private static unsafe void Draw(ImDrawListPtr list, float screenHeight)
    {
        var vertices = Rlgl.LoadVertexBuffer((void*)list.VtxBuffer.Data, list.VtxBuffer.Size * VertexSize, true);
        var indices = Rlgl.LoadVertexBufferElement((void*)list.IdxBuffer.Data, list.IdxBuffer.Size * sizeof(ushort), true);
        Attribute(0, 2, Rlgl.FLOAT, 0);
        Attribute(1, 2, Rlgl.FLOAT, 8);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, 16);
        for (var i = 0; i < list.CmdBuffer.Size; i++)
        {
            var command = list.CmdBuffer[i];
            var clip = command.ClipRect;
            Rlgl.Scissor((int)clip.X, (int)(screenHeight - clip.W), (int)Math.Max(clip.Z - clip.X, 0f), (int)Math.Max(clip.W - clip.Y, 0f));
            Rlgl.DrawVertexArrayElements((int)command.IdxOffset, (int)command.ElemCount, null);
        }

        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);

        static void Attribute(uint slot, int size, int type, int offset)
        {
            Rlgl.SetVertexAttribute(slot, size, type, type == Rlgl.UNSIGNED_BYTE, VertexSize, offset);
            Rlgl.EnableVertexAttribute(slot);
        }
    }
}
