using System.Globalization;
using System.Numerics;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Parses SVG path data: M, L, H, V, C, S, Q, T, A and Z; lower case is relative.</summary>
public static class SvgPath
{
    public static void Draw(string path, IPathSink into) => new Reader(path, into).Draw();

    private ref struct Reader(string path, IPathSink into)
    {
        private int _at;
        private Vector2 _point;
        private Vector2 _start;
        private Vector2 _control;
        private char _last;

        public void Draw()
        {
            var command = ' ';
            while (SkipGaps())
            {
                if (char.IsAsciiLetter(path[_at]))
                {
                    command = path[_at++];
                }
                else if (command is 'm' or 'M')
                {
                    // Further pairs after a move are lines.
                    command = command == 'm' ? 'l' : 'L';
                }

                Run(command);
                _last = char.ToUpperInvariant(command);
            }
        }

        private void Run(char command)
        {
            var origin = char.IsAsciiLetterLower(command) ? _point : default;
            switch (char.ToUpperInvariant(command))
            {
                case 'M':
                    _start = _point = origin + Pair();
                    into.MoveTo(_point);
                    break;
                case 'L':
                    LineTo(origin + Pair());
                    break;
                case 'H':
                    LineTo(new Vector2(origin.X + Number(), _point.Y));
                    break;
                case 'V':
                    LineTo(new Vector2(_point.X, origin.Y + Number()));
                    break;
                case 'C':
                    CurveTo(origin + Pair(), origin + Pair(), origin + Pair());
                    break;
                case 'S':
                    CurveTo(_last is 'C' or 'S' ? _point * 2f - _control : _point, origin + Pair(), origin + Pair());
                    break;
                case 'Q':
                    CurveTo(origin + Pair(), origin + Pair());
                    break;
                case 'T':
                    CurveTo(_last is 'Q' or 'T' ? _point * 2f - _control : _point, origin + Pair());
                    break;
                case 'A':
                    ArcTo(Pair(), Number(), Number() != 0f, Number() != 0f, origin + Pair());
                    break;
                case 'Z':
                    _point = _start;
                    break;
                default:
                    throw new FormatException($"The path '{path}' has the unknown command '{command}' before place {_at}.");
            }
        }

        private void LineTo(Vector2 point)
        {
            _point = point;
            into.LineTo(point);
        }

        private void CurveTo(Vector2 control, Vector2 point)
        {
            _control = control;
            _point = point;
            into.CurveTo(control, point);
        }

        private void CurveTo(Vector2 control, Vector2 secondControl, Vector2 point)
        {
            _control = secondControl;
            _point = point;
            into.CurveTo(control, secondControl, point);
        }

        private void ArcTo(Vector2 radii, float degrees, bool isLarge, bool isClockwise, Vector2 end)
        {
            // Solve on the unit circle, then emit one Bézier curve per quarter.
            var rotation = Matrix3x2.CreateScale(radii) * Matrix3x2.CreateRotation(degrees * MathF.PI / 180f);
            if (!Matrix3x2.Invert(rotation, out var back))
            {
                LineTo(end);
                return;
            }

            Vector2 from = Vector2.Transform(_point, back), to = Vector2.Transform(end, back), half = (to - from) / 2f;
            var distance = half.Length();
            if (distance == 0f)
            {
                return;
            }

            var radius = MathF.Max(1f, distance);
            var side = MathF.Sqrt(radius * radius - distance * distance) / distance * (isLarge == isClockwise ? -1f : 1f);
            var center = (from + to) / 2f + new Vector2(-half.Y, half.X) * side;
            var angle = MathF.Atan2(from.Y - center.Y, from.X - center.X);
            var sweep = MathF.Atan2(to.Y - center.Y, to.X - center.X) - angle;
            sweep += isClockwise && sweep < 0f ? MathF.Tau : !isClockwise && sweep > 0f ? -MathF.Tau : 0f;
            var pieces = (int)MathF.Ceiling(MathF.Abs(sweep) / (MathF.PI / 2f) - 0.001f);
            var step = sweep / pieces;
            var handle = MathF.Tan(step / 4f) * 4f / 3f * radius;
            for (var i = 0; i < pieces; i++, angle += step)
            {
                var (s0, c0) = MathF.SinCos(angle);
                var (s1, c1) = MathF.SinCos(angle + step);
                Vector2 a = center + new Vector2(c0, s0) * radius, b = center + new Vector2(c1, s1) * radius;
                CurveTo(
                    Vector2.Transform(a + new Vector2(-s0, c0) * handle, rotation),
                    Vector2.Transform(b - new Vector2(-s1, c1) * handle, rotation),
                    i == pieces - 1 ? end : Vector2.Transform(b, rotation));
            }
        }

        private Vector2 Pair() => new(Number(), Number());

        private float Number()
        {
            SkipGaps();
            var start = _at;
            var hasPoint = false;
            if (_at < path.Length && path[_at] is '-' or '+')
            {
                _at++;
            }

            while (_at < path.Length && (char.IsAsciiDigit(path[_at]) || (path[_at] == '.' && !hasPoint)))
            {
                hasPoint |= path[_at++] == '.';
            }

            return float.TryParse(path.AsSpan(start, _at - start), CultureInfo.InvariantCulture, out var number)
                ? number
                : throw new FormatException($"The path '{path}' lacks a number at place {start}.");
        }

        private bool SkipGaps()
        {
            while (_at < path.Length && (char.IsWhiteSpace(path[_at]) || path[_at] == ','))
            {
                _at++;
            }

            return _at < path.Length;
        }
    }
}
